/**
 * Stands at the head of every file address inside the world. The server is reached under more than one address
 * (loopback, the machine's name, a phone's view of it) and puts the right one in its place in all that it sends.
 */
export const FILE_ORIGIN = 'http://files.sandbox.invalid';
