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

/** An error that is sent to the caller, both from procedures and from REST endpoints. */
export class SandboxError extends Error {
  constructor(
    message: string,
    readonly code: ErrorCode = 'BAD_REQUEST',
    /** The HTTP status if the caller used REST. */
    readonly httpStatus = httpStatuses[code] ?? 500,
    /** `data.cause.statusCode` of the error if the caller used a procedure. */
    readonly causeStatus = httpStatus,
  ) {
    super(message);
  }
}

/** What the functions in `answers/` get besides their input. */
export type Context = {
  world: World;
  now: Date;
  /** True if the captcha page issued this token and nobody has used it before. */
  redeemCaptchaToken: (token: string) => boolean;
  /**
   * A signed URL to which a file with this content type can be uploaded by PUT. Riders' documents
   * must be named `documents/<blob name>`, because the app builds their public URLs that way.
   */
  uploadUrl: (fileName: string, contentType: string) => string;
  /** The URL from which an uploaded file can be downloaded. */
  fileUrl: (fileName: string) => string;
  hasFile: (fileName: string) => boolean;
};

/** The context of a signed-in rider's call, whose phone number and token were checked. */
export type RiderContext = Context & { user: Rider };

type ProcedureWithoutCredentials = (typeof proceduresWithoutCredentials)[number];

type Answers<Procedures extends Record<keyof Procedures, { input: unknown; output: unknown }>> = {
  [Name in keyof Procedures]: (
    input: Procedures[Name]['input'],
    context: Name extends ProcedureWithoutCredentials ? Context : RiderContext,
  ) => Procedures[Name]['output'] | Promise<Procedures[Name]['output']>;
};

/** A function for each procedure that computes its answer: see answers/procedures.ts. */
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
 * Functions that answer the REST calls of signed-in riders, by method, host and path:
 * `'GET A /v6/rental/:id/location-check'`.
 */
export type RestAnswers = Record<
  `${Method} ${'A' | 'B'} /${string}`,
  (request: RestRequest, context: RiderContext) => unknown
>;

/** Functions that answer requests without an Authorization header: those of image views. */
export type PublicRestAnswers = Record<
  `GET ${'A' | 'B'} /${string}`,
  (request: RestRequest, context: Context) => unknown
>;
