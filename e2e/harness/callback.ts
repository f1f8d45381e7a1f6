/** Put it where a function expects its callback; the call then yields the list of what that is given. */
export const CALLBACK = '$callback';
