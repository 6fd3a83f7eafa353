import { Refusal } from './Refusal';

const wrong = (where: string, name: string, expected: string, got: unknown): never => {
  throw new Refusal(400, `${where} "${name}": expected ${expected}, got ${JSON.stringify(got) ?? 'nothing'}`);
};

/** Reads the query of a request. A missing value is `undefined` or the fallback; a wrong value is answered with 400. */
export class Query {
  private readonly unused: Set<string>;

  constructor(private readonly values: Record<string, string | string[] | undefined>) {
    this.unused = new Set(Object.keys(values));
  }

  private read(name: string) {
    this.unused.delete(name);
    return this.values[name];
  }

  /** Call this when the request has been handled: parameters that no handler has read would have no effect. */
  refuseUnused(): void {
    const [name] = this.unused;
    if (name !== undefined) throw new Refusal(400, `query "${name}": this endpoint does not know it`);
  }

  /** If a parameter is repeated, the last value counts. */
  text(name: string): string | undefined {
    const value = this.read(name);
    return (Array.isArray(value) ? value.at(-1) : value) || undefined;
  }

  needed(name: string): string {
    return this.text(name) ?? wrong('query', name, 'a text', undefined);
  }

  /** Supports both repeated names (`types=A&types=B`) and commas (`types=A,B`). */
  list(name: string): string[] {
    return [this.read(name) ?? []]
      .flat()
      .flatMap((value) => value.split(','))
      .filter(Boolean);
  }

  /** A whole number, at least 0. */
  number(name: string, fallback: number): number {
    const value = this.text(name);
    if (value === undefined) return fallback;
    return /^\d+$/.test(value) ? Number(value) : wrong('query', name, 'a whole number', value);
  }

  flag(name: string): boolean | undefined {
    const value = this.text(name);
    if (value === undefined) return undefined;
    return value === 'true' || (value === 'false' ? false : wrong('query', name, 'true or false', value));
  }

  oneOf<const Value extends string>(name: string, allowed: readonly Value[]): Value | undefined {
    const value = this.text(name);
    if (value === undefined) return undefined;
    return allowed.find((one) => one === value) ?? wrong('query', name, `one of ${allowed.join(', ')}`, value);
  }

  neededOneOf<const Value extends string>(name: string, allowed: readonly Value[]): Value {
    return this.oneOf(name, allowed) ?? wrong('query', name, `one of ${allowed.join(', ')}`, undefined);
  }

  listOf<const Value extends string>(name: string, allowed: readonly Value[]): Value[] {
    return this.list(name).map(
      (value) => allowed.find((one) => one === value) ?? wrong('query', name, `only ${allowed.join(', ')}`, value),
    );
  }
}

type RecordOfUnknown = Record<string, unknown>;
const isRecord = (value: unknown): value is RecordOfUnknown =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/**
 * Reads the fields of a JSON object. A required field that is missing, null or of another type is answered with 400.
 */
export class Fields {
  constructor(
    private readonly value: unknown,
    private readonly where = 'body',
  ) {}

  private get record(): RecordOfUnknown {
    if (!isRecord(this.value)) throw new Refusal(400, `${this.where}: expected a record`);
    return this.value;
  }

  raw(name: string): unknown {
    return this.record[name];
  }

  has(name: string): boolean {
    return this.record[name] !== undefined;
  }

  text(name: string): string {
    return this.textOrNull(name) ?? wrong(this.where, name, 'a text', this.record[name]);
  }

  /** For fields that may be missing or null. */
  textOrNull(name: string): string | null {
    const value = this.record[name] ?? null;
    return value === null || typeof value === 'string' ? value : wrong(this.where, name, 'a text', value);
  }

  /** An ISO 8601 time with its time zone. */
  time(name: string): string {
    const value = this.text(name);
    const isTime = /^\d{4}-\d\d-\d\dT\d\d:\d\d.*(Z|[+-]\d\d:?\d\d)$/.test(value) && !Number.isNaN(Date.parse(value));
    return isTime ? new Date(value).toISOString() : wrong(this.where, name, 'a time', value);
  }

  flag(name: string): boolean {
    const value = this.record[name];
    return typeof value === 'boolean' ? value : wrong(this.where, name, 'true or false', value);
  }

  oneOf<const Value extends string>(name: string, allowed: readonly Value[]): Value {
    const value = this.record[name];
    return allowed.find((one) => one === value) ?? wrong(this.where, name, `one of ${allowed.join(', ')}`, value);
  }

  /** A list of texts. It may only be missing if a fallback is given. */
  texts(name: string, fallback?: string[]): string[] {
    const value = this.record[name] ?? fallback;
    return Array.isArray(value) && value.every((one) => typeof one === 'string')
      ? value
      : wrong(this.where, name, 'a list of texts', value);
  }

  fields(name: string): Fields {
    return new Fields(this.record[name], `${this.where} "${name}"`);
  }

  records(name: string): Fields[] {
    return records(this.record[name], `${this.where} "${name}"`);
  }
}

/** Reads a body that is a list of objects. */
export function records(value: unknown, where = 'body'): Fields[] {
  if (!Array.isArray(value)) throw new Refusal(400, `${where}: expected a list`);
  return value.map((one, index) => new Fields(one, `${where} ${index}`));
}
