/** An answer that says no. Its text goes to the app, which may show it. */
export class Refusal extends Error {
  constructor(
    readonly status: 400 | 401 | 403 | 404 | 409 | 500,
    message: string,
    readonly exceptionCode?: string,
  ) {
    super(message);
    this.name = 'Refusal';
  }
}
