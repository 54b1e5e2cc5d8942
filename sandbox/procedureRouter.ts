import { initTRPC, TRPCError } from '@trpc/server';
import { fetchRequestHandler } from '@trpc/server/adapters/fetch';

import { proceduresWithoutCredentials } from '@/services/procedures/contract';

import { procedures } from './answers/procedures';
import { type Context, SandboxError } from './context';
import type { ReceivedRequest } from './control.types';
import { findSignedInRider } from './world';
import type { RunningWorld } from './worlds';

type Batch = { runningWorld: RunningWorld; context: Context; received: ReceivedRequest };

const trpc = initTRPC.context<Batch>().create({
  isDev: false,
  errorFormatter({ shape, error: { cause } }) {
    if (!(cause instanceof SandboxError)) return shape;
    return { ...shape, data: { ...shape.data, cause: { statusCode: cause.causeStatus } } };
  },
});

/** Any function of `answers/`. The types of its input and answer are checked there. */
type Answer = (input: unknown, context: Context) => unknown;

function createResolver(name: string, answer: Answer) {
  const needsCredentials = !proceduresWithoutCredentials.some(other => other === name);

  return async ({ input, ctx }: { input: unknown; ctx: Batch }) => {
    const { runningWorld, context, received } = ctx;
    received.calls.push({ name, input });
    try {
      return await runningWorld.answerAsPlanned(name, async () =>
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
  const user = findSignedInRider(context.world, String(phone), String(token));
  if (!user) throw new SandboxError('Please sign in again', 'UNAUTHORIZED');
  return { ...context, user };
}

type Resolver = ReturnType<typeof createResolver>;

function mapAnswers<Procedure>(answers: object, toProcedure: (resolver: Resolver) => Procedure) {
  return Object.fromEntries(
    Object.entries(answers).map(([name, answer]) => [
      name,
      toProcedure(createResolver(name, answer as Answer)),
    ]),
  );
}

const anyInput = trpc.procedure.input((input: unknown) => input);
const router = trpc.router({
  ...mapAnswers(procedures.queries, resolver => anyInput.query(resolver)),
  ...mapAnswers(procedures.mutations, resolver => anyInput.mutation(resolver)),
});

export const procedureNames = Object.keys(router._def.procedures);

/** Answers an HTTP request to tRPC, which may contain a batch of calls. */
export function answerProcedures(request: Request, batch: Batch) {
  return fetchRequestHandler({
    endpoint: '/api/trpc',
    req: request,
    router,
    createContext: () => batch,
    onError({ error, path }) {
      if (error.code === 'INTERNAL_SERVER_ERROR' && !(error.cause instanceof SandboxError)) {
        console.error(`The sandbox's answer to ${path} failed:`, error.cause ?? error);
      }
    },
  });
}
