import { initTRPC, TRPCError } from '@trpc/server';
import { fetchRequestHandler } from '@trpc/server/adapters/fetch';

import { proceduresWithoutCredentials } from '@/services/procedures/contract';

import { procedures } from './answers/procedures';
import { type Context, SandboxError } from './context';
import type { ReceivedRequest } from './control';
import { signedInRider } from './world';
import type { RunningWorld } from './worlds';

type Call = { running: RunningWorld; context: Context; received: ReceivedRequest };

const trpc = initTRPC.context<Call>().create({
  isDev: false,
  errorFormatter({ shape, error: { cause } }) {
    if (!(cause instanceof SandboxError)) return shape;
    return { ...shape, data: { ...shape.data, cause: { statusCode: cause.causeStatus } } };
  },
});

/** Any of the answers; that each fits its procedure was checked where it was written. */
type Answer = (input: unknown, context: Context) => unknown;

function respond(name: string, answer: Answer) {
  const needsCredentials = !proceduresWithoutCredentials.some(other => other === name);

  return async ({ input, ctx }: { input: unknown; ctx: Call }) => {
    const { running, context, received } = ctx;
    received.calls.push({ name, input });
    try {
      return await running.carryOut(name, async () =>
        answer(input, needsCredentials ? withRider(input, context) : context),
      );
    } catch (error) {
      if (!(error instanceof SandboxError)) throw error;
      throw new TRPCError({ code: error.code, message: error.message, cause: error });
    }
  };
}

function withRider(input: unknown, context: Context) {
  const { phone, token } = (input ?? {}) as { phone?: unknown; token?: unknown };
  const user = signedInRider(context.world, String(phone), String(token));
  if (!user) throw new SandboxError('Please sign in again', 'UNAUTHORIZED');
  return { ...context, user };
}

type Resolver = ReturnType<typeof respond>;

function build<Built>(answers: object, make: (resolver: Resolver) => Built) {
  return Object.fromEntries(
    Object.entries(answers).map(([name, answer]) => [name, make(respond(name, answer as Answer))]),
  );
}

const anyInput = trpc.procedure.input((input: unknown) => input);
const router = trpc.router({
  ...build(procedures.queries, resolver => anyInput.query(resolver)),
  ...build(procedures.mutations, resolver => anyInput.mutation(resolver)),
});

export const procedureNames = Object.keys(router._def.procedures);

/** Answers one HTTP request with all the calls that travel in it. */
export function answerProcedures(request: Request, call: Call) {
  return fetchRequestHandler({
    endpoint: '/api/trpc',
    req: request,
    router,
    createContext: () => call,
    onError({ error, path }) {
      if (error.code === 'INTERNAL_SERVER_ERROR' && !(error.cause instanceof SandboxError)) {
        console.error(`The sandbox's answer to ${path} failed:`, error.cause ?? error);
      }
    },
  });
}
