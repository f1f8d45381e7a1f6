/** Pass this to `call` in place of a callback. `call` then returns the callback's arguments as a list. */
export const CALLBACK = '$callback';
