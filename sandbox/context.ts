import type { TRPC_ERROR_CODE_KEY } from '@trpc/server';

import type {
  Mutations,
  proceduresWithoutCredentials,
  Queries,
} from '@/services/procedures/contract';

import type { Rider, World } from './world';

export type ErrorCode = TRPC_ERROR_CODE_KEY;

const httpStatuses: Partial<Record<ErrorCode, number>> = {
  BAD_REQUEST: 400,
  UNAUTHORIZED: 401,
  PAYMENT_REQUIRED: 402,
  FORBIDDEN: 403,
  NOT_FOUND: 404,
  CONFLICT: 409,
  PRECONDITION_FAILED: 412,
  UNPROCESSABLE_CONTENT: 422,
  TOO_MANY_REQUESTS: 429,
};

/** A refusal that the caller gets to see, over either wire. */
export class SandboxError extends Error {
  constructor(
    message: string,
    readonly code: ErrorCode = 'BAD_REQUEST',
    /** The status of a REST answer. */
    readonly httpStatus = httpStatuses[code] ?? 500,
    /** What a procedure's error carries as `data.cause.statusCode`. */
    readonly causeStatus = httpStatus,
  ) {
    super(message);
  }
}

/** What an answer may use. */
export type Context = {
  world: World;
  now: Date;
  /** True once for each token that the captcha page gave out. */
  takeCaptchaToken: (token: string) => boolean;
  /**
   * A signed address that takes a PUT of a file with this content type. Rider documents are
   * named `documents/` and the blob name, as the app builds their public addresses so.
   */
  uploadUrl: (fileName: string, contentType: string) => string;
  /** Where that file can be read once it was uploaded. */
  fileUrl: (fileName: string) => string;
  /** Whether that file has arrived. */
  hasFile: (fileName: string) => boolean;
};

/** The same for a call whose phone and token were checked. */
export type RiderContext = Context & { user: Rider };

type ProcedureWithoutCredentials = (typeof proceduresWithoutCredentials)[number];

type Answers<Procedures extends Record<keyof Procedures, { input: unknown; output: unknown }>> = {
  [Name in keyof Procedures]: (
    input: Procedures[Name]['input'],
    context: Name extends ProcedureWithoutCredentials ? Context : RiderContext,
  ) => Procedures[Name]['output'] | Promise<Procedures[Name]['output']>;
};

/** One answer for each procedure; `procedures` in answers/procedures.ts has this type. */
export type ProcedureAnswers = { queries: Answers<Queries>; mutations: Answers<Mutations> };

export type RestRequest = {
  /** The values of the path's `:name` segments. */
  path: Record<string, string>;
  query: URLSearchParams;
  headers: Record<string, string | undefined>;
  /** The parsed JSON body, if any. */
  body: unknown;
};

/** An answer that is not JSON: a picture or a page. */
export class FileAnswer {
  constructor(
    readonly contentType: string,
    readonly content: string | Uint8Array<ArrayBuffer>,
  ) {}
}

type Method = 'GET' | 'POST' | 'PUT' | 'DELETE';

/**
 * REST answers by method, host and path: `'GET A /v6/rental/:id/location-check'`; `rest` in
 * answers/rest.ts has this type. Riders are checked by their Authorization header. A refusal is
 * answered with its status and `{ message, error_description }`, both the refusal's text.
 */
export type RestAnswers = Record<
  `${Method} ${'A' | 'B'} /${string}`,
  (request: RestRequest, context: RiderContext) => unknown
>;

/** REST answers for image views, which send no credentials; `images` in answers/rest.ts. */
export type OpenRestAnswers = Record<
  `GET ${'A' | 'B'} /${string}`,
  (request: RestRequest, context: Context) => unknown
>;
