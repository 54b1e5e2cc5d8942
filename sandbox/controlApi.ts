import type { Plan } from './control.types';
import { endpointNames } from './endpoints';
import { procedureNames } from './procedureRouter';
import { sentCodes } from './world';
import type { RunningWorld } from './worlds';

type Fields = Record<string, unknown>;

const commands: Record<string, (runningWorld: RunningWorld, fields: Fields) => void> = {
  reset: (runningWorld, { now }) => runningWorld.reset(now ? parseDate(now) : undefined),
  clock: (runningWorld, { now }) => runningWorld.setClock(parseDate(now)),
  plan(runningWorld, fields) {
    const plan = { ...fields, times: Number(fields.times) } as Plan;
    if (![...procedureNames, ...endpointNames].includes(plan.endpoint)) {
      throw new Error(`There is no endpoint "${plan.endpoint}"`);
    }
    runningWorld.plan(plan);
  },
  change(runningWorld, { table, id, fields }) {
    const record = recordsOf(runningWorld, table).find(each => each.gid === id || each.id === id);
    if (!record) throw new Error(`No record ${String(id)} in ${String(table)}`);
    Object.assign(record, fields);
  },
  add: (runningWorld, { table, record }) => recordsOf(runningWorld, table).push(record as Fields),
};

function parseDate(text: unknown) {
  const date = new Date(String(text));
  if (Number.isNaN(date.getTime())) throw new Error(`"${String(text)}" is not an instant`);
  return date;
}

function recordsOf({ world }: RunningWorld, table: unknown) {
  const records = (world as unknown as Fields)[String(table)];
  if (!Array.isArray(records)) throw new Error(`There is no table "${String(table)}"`);
  return records as Fields[];
}

/** Answers `/control/…`, requested by tests (JSON) and by the buttons of the start page (forms). */
export async function answerControlRequest(
  action: string,
  request: Request,
  runningWorld: RunningWorld,
) {
  if (request.method === 'GET' && action === 'requests')
    return Response.json(runningWorld.requests);
  if (request.method === 'GET' && action === 'events') return Response.json(runningWorld.events);
  if (request.method === 'GET' && action === 'codes') {
    return Response.json(sentCodes(runningWorld.world));
  }

  const command = Object.hasOwn(commands, action) ? commands[action] : undefined;
  if (request.method !== 'POST' || !command) {
    return new Response(`There is no command "${action}"`, { status: 404 });
  }
  const isForm = !request.headers.get('content-type')?.startsWith('application/json');
  try {
    const fields = isForm
      ? Object.fromEntries(new URLSearchParams(await request.text()))
      : ((await request.json()) as Fields);
    command(runningWorld, fields);
  } catch (error) {
    return new Response(error instanceof Error ? error.message : String(error), { status: 400 });
  }
  return isForm
    ? new Response(null, {
        status: 303,
        headers: { location: `/?world=${runningWorld.id}#control` },
      })
    : new Response(null, { status: 204 });
}
