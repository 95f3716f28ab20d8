/** Milliseconds: who hasn't answered by then won't. */
const PATIENCE = 30_000;

interface Options {
  responseType: 'json' | 'arraybuffer';
  body?: Uint8Array<ArrayBuffer> | string;
  /** Go into the address, in this order. */
  params?: Readonly<Record<string, string>>;
}

export interface HttpAnswer {
  status: number;
  statusText: string;
  /** Null when there is none, or none of the kind that was asked for. */
  response: unknown;
}

export const httpClient = {
  async post(url: string, { responseType, body, params = {} }: Options): Promise<HttpAnswer> {
    const request = new AbortController();
    const waiting = setTimeout(() => request.abort(), PATIENCE);
    try {
      const query = new URLSearchParams(params).toString();
      const answer = await fetch(query ? `${url}?${query}` : url, { method: 'POST', body: body ?? null, signal: request.signal });
      const { status, statusText } = answer;
      const bytes = await answer.arrayBuffer();
      return { status, statusText, response: responseType === 'json' ? parse(bytes) : bytes };
    } finally {
      clearTimeout(waiting);
    }
  },
};

function parse(bytes: ArrayBuffer): unknown {
  try {
    return JSON.parse(new TextDecoder().decode(bytes));
  } catch {
    return null;
  }
}
