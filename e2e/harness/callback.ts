/** Pass this instead of a callback. The call then returns the list of arguments that the callback receives. */
export const CALLBACK = '$callback';
