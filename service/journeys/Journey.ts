import type { Bearer } from '../data/sessions';

export type JourneyRequest = {
  /** As the app defines it: "GET v1/groups/{groupId}". */
  endpoint: string;
  path: string;
  query: unknown;
  body: unknown;
  bearer: Bearer['kind'];
  headers: Record<string, unknown>;
};

/** Without a status the connection breaks off. */
export type Failure = {
  status?: number;
  body?: Record<string, unknown>;
  times?: number;
  /** The service has acted all the same. */
  hasActed?: boolean;
  /** Later answers wait until the endpoint is released. */
  holdsNext?: boolean;
};

/** Keeps what a browser journey sends, and disturbs the answers as the journey wishes. */
export class Journey {
  readonly requests: JourneyRequest[] = [];
  /** What the app asked wrongly, and what the service itself did not manage. */
  readonly faults: string[] = [];
  private readonly failures: { endpoint: string; failure: Failure }[] = [];
  private readonly holds = new Map<string, { released: Promise<void>; release: () => void }>();

  fail(endpoint: string, { times = 1, ...failure }: Failure): void {
    for (let time = 0; time < times; time++) this.failures.push({ endpoint, failure });
  }

  /** Keeps the endpoint's requests waiting until they are released. */
  hold(endpoint: string): void {
    if (this.holds.has(endpoint)) return;
    let release = () => {};
    const released = new Promise<void>((resolve) => {
      release = resolve;
    });
    this.holds.set(endpoint, { released, release });
  }

  release(endpoint: string): void {
    this.holds.get(endpoint)?.release();
    this.holds.delete(endpoint);
  }

  /** Takes a request, and tells how it shall fail, if it shall. */
  async receive(request: JourneyRequest): Promise<Failure | undefined> {
    this.requests.push(withoutPasswords(request));
    await this.holds.get(request.endpoint)?.released;
    const next = this.failures.findIndex(({ endpoint }) => endpoint === request.endpoint);
    const failure = next < 0 ? undefined : this.failures.splice(next, 1)[0]?.failure;
    if (failure?.holdsNext) this.hold(request.endpoint);
    return failure;
  }

  releaseAll(): void {
    for (const { release } of this.holds.values()) release();
  }
}

const withoutPasswords = <T>(value: T): T =>
  JSON.parse(
    JSON.stringify(value, (name, part) => (/password/i.test(name) ? undefined : part)),
  ) as T;
