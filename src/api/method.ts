import { HttpCorvoService } from '@/core/http/HttpCorvoService';
import type { ApiEnvelope, CallCache, CallOptions, Fields, ReturnPart } from '@/core/http/types';

/** Carries every call of the catalogue; it keeps nothing that could differ between two of them. */
export const http = new HttpCorvoService();

interface AnswerParts<Answer> {
  data: Answer;
  headers: Record<string, string>;
  status: number;
}

/** What a call resolves to that asked for more than the answer's body. */
export type PartsOf<Answer, Parts extends ReturnPart[]> = Parts extends ['data']
  ? Answer
  : { [Index in keyof Parts]: AnswerParts<Answer>[Parts[Index]] };

/** One call to the server. It resolves to the answer, or to nothing when none came, and never rejects. */
export interface Method<Answer, Params extends object = Fields> {
  <Parts extends ReturnPart[]>(
    params: Params | undefined,
    options: Omit<CallOptions, 'returnDataType'> & { returnDataType: [...Parts] },
    cache?: CallCache,
  ): Promise<PartsOf<Answer, Parts> | undefined>;
  (params?: Params, options?: CallOptions, cache?: CallCache): Promise<Answer | undefined>;
}

type Operation = 'ajaxGet' | 'ajaxPost' | '_ajaxPost';

const sentBy =
  (operation: Operation, isForm: boolean) =>
  <Answer = ApiEnvelope<Fields>, Params extends object = Fields>(path: string, always?: CallOptions) =>
    ((params?: Params, options?: CallOptions, cache?: CallCache) =>
      http[operation](path, params as Fields, { ...always, ...options }, cache, isForm)) as Method<
      Answer,
      Params
    >;

/** How calls that move money are sent: once, and their callers say what has become of it when no answer comes. */
export const MOVES_MONEY: CallOptions = { tellsNoAnswer: true, once: true };

/** How calls are sent that the app makes by itself. Where a press waits for one after all, whoever speaks for it does. */
export const UNASKED: CallOptions = { isBackground: true };

/** GET; the fields go into the query. */
export const query = sentBy('ajaxGet', false);
/** POST with a form body. */
export const form = sentBy('ajaxPost', false);
/** POST with a JSON body. */
export const json = sentBy('ajaxPost', true);
/** POST with a form body that holds the call's fields alone: neither locale nor public parameters. */
export const ownForm = sentBy('_ajaxPost', false);
/** The same as JSON. */
export const ownJson = sentBy('_ajaxPost', true);
