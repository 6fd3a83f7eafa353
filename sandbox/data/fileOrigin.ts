/**
 * The origin of all file addresses in the data. Clients can reach the sandbox under different addresses (for example
 * from a phone), so the server replaces it in everything that it sends.
 */
export const FILE_ORIGIN = 'http://files.sandbox.invalid';
