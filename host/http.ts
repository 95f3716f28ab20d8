/** Fails on any answer that is not the JSON asked for. */
export async function fetchJson(url: string): Promise<unknown> {
  const response = await fetch(url);
  if (!response.ok) throw new Error(`${url} answered ${response.status}`);
  return response.json();
}

export function getJson(url: string, onOk: (json: unknown) => void, onFail: (error: unknown) => void): void {
  // The second argument, not a later catch: a failure inside `onOk` is no failure of the request.
  void fetchJson(url).then(onOk, onFail);
}
