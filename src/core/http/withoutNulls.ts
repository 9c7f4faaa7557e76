import type { ApiEnvelope } from './types';

function clean(value: unknown): unknown {
  if (value === null) return undefined;
  // Amounts belong to their places in a sentence: none may move up.
  if (Array.isArray(value)) return value.map(clean);
  if (typeof value !== 'object') return value;
  return Object.fromEntries(Object.entries(value).map(([name, field]) => [name, clean(field)]));
}

/** Some servers send null for what they have nothing to say about: to the pages it is missing. */
export async function withoutNulls<Data>(
  asked: Promise<ApiEnvelope<Data> | undefined>,
): Promise<ApiEnvelope<Data> | undefined> {
  const answer = await asked;
  // A refusal is known by itself, so it stays as it came.
  return answer?.code === '0' ? { ...answer, data: clean(answer.data) as Data } : answer;
}
