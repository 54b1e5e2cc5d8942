import type { Plan } from './control';
import { endpointNames } from './endpoints';
import { procedureNames } from './procedures';
import { sentCodes } from './world';
import type { RunningWorld } from './worlds';

type Fields = Record<string, unknown>;

const commands: Record<string, (running: RunningWorld, fields: Fields) => void> = {
  reset: (running, { now }) => running.reset(now ? instant(now) : undefined),
  clock: (running, { now }) => running.setClock(instant(now)),
  plan(running, fields) {
    const plan = { ...fields, times: Number(fields.times) } as Plan;
    if (![...procedureNames, ...endpointNames].includes(plan.endpoint)) {
      throw new Error(`There is no endpoint "${plan.endpoint}"`);
    }
    running.plan(plan);
  },
  change(running, { table, id, fields }) {
    const record = recordsOf(running, table).find(each => each.gid === id || each.id === id);
    if (!record) throw new Error(`No record ${String(id)} in ${String(table)}`);
    Object.assign(record, fields);
  },
  add: (running, { table, record }) => recordsOf(running, table).push(record as Fields),
};

function instant(text: unknown) {
  const date = new Date(String(text));
  if (Number.isNaN(date.getTime())) throw new Error(`"${String(text)}" is not an instant`);
  return date;
}

function recordsOf({ world }: RunningWorld, table: unknown) {
  const records = (world as unknown as Fields)[String(table)];
  if (!Array.isArray(records)) throw new Error(`There is no table "${String(table)}"`);
  return records as Fields[];
}

/** The door for tests (JSON) and for the buttons of the start page (forms). */
export async function answerControl(action: string, request: Request, running: RunningWorld) {
  if (request.method === 'GET' && action === 'requests') return Response.json(running.requests);
  if (request.method === 'GET' && action === 'events') return Response.json(running.events);
  if (request.method === 'GET' && action === 'codes') {
    return Response.json(sentCodes(running.world));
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
    command(running, fields);
  } catch (error) {
    return new Response(error instanceof Error ? error.message : String(error), { status: 400 });
  }
  return isForm
    ? new Response(null, { status: 303, headers: { location: `/?world=${running.id}#control` } })
    : new Response(null, { status: 204 });
}
