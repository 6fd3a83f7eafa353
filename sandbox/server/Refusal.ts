/** Thrown to refuse a request. The app may show its text. */
export class Refusal extends Error {
  constructor(
    readonly status: 400 | 401 | 403 | 404 | 409,
    message: string,
    readonly exceptionCode?: string,
  ) {
    super(message);
    this.name = 'Refusal';
  }
}
