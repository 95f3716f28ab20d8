type Plain = Readonly<Record<string, unknown>>;

const textOf = (value: unknown): string => (typeof value === 'string' ? value : '');
const listOf = (value: unknown): readonly unknown[] => (Array.isArray(value) ? value : []);
const recordOf = (value: unknown): Plain => (typeof value === 'object' && value ? (value as Plain) : {});

/** Where one can connect, and how. */
export class InetEndpointCandidate {
  constructor(
    readonly type: string,
    readonly hostname: string,
    readonly port: number | string,
    readonly data: Plain,
    readonly adviseLocales: readonly unknown[],
  ) {}

  static from(record: Plain): InetEndpointCandidate {
    return new InetEndpointCandidate(...partsOf(record));
  }

  get options(): Plain {
    return this.data;
  }
}

export class InetEndpoint extends InetEndpointCandidate {
  candidates: readonly InetEndpointCandidate[] = [];

  static override from(record: Plain): InetEndpoint {
    const endpoint = new InetEndpoint(...partsOf(record));
    endpoint.candidates = listOf(record['candidates']).map((one) => InetEndpointCandidate.from(recordOf(one)));
    return endpoint;
  }
}

const partsOf = ({ type, hostname, port, data, adviseLocales }: Plain): ConstructorParameters<typeof InetEndpointCandidate> => [
  textOf(type),
  textOf(hostname),
  port as number,
  recordOf(data),
  listOf(adviseLocales),
];
