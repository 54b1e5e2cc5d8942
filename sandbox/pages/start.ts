import type { Origins } from '../control.types';
import { findByPhone, type Rider, type Unit, type World } from '../world';
import type { RunningWorld } from '../worlds';
import { type Html, html } from './html';
import { layout } from './layout';
import { qrCode } from './qrCode';

const SHOWN_REQUESTS = 30;
const appUrl = process.env.SANDBOX_APP_URL ?? 'http://localhost:8081';

export type PageRequest = { url: URL; runningWorld: RunningWorld; origins: Origins };

/** The sandbox page. The link in a unit's QR code opens it, too, and then shows that unit alone. */
export function startPage({ url, runningWorld, origins }: PageRequest) {
  const { world } = runningWorld;
  const link = (code: string) => `${origins.API}/?${code}`;
  const scanned = world.units.find(({ code }) => url.search === `?${code}`);
  if (scanned) return unitPage(scanned, link(scanned.code));

  return layout(
    'Velkaro sandbox',
    html`
      <header>
        <h1>Velkaro sandbox</h1>
        <p>All the servers behind the rider app, played on this machine.</p>
        <ol>
          <li><a class="button" href="${appUrl}" target="_blank">Open the app</a></li>
          <li>
            Sign in with the <a href="#riders">phone number of a rider</a>, country United States.
          </li>
          <li>Type the code that appears beside the rider.</li>
          <li>Scan the <a href="#units">QR code of a unit</a>, or type the text below it.</li>
        </ol>
      </header>
      <nav>
        <a href="#riders">Riders</a><a href="#units">Units</a><a href="#control">Control</a
        ><a href="#requests">Requests</a>
      </nav>
      <main>
        ${riderList(world)} ${unitList(world, link)} ${controls(runningWorld.id)}
        ${requestList(runningWorld)}
      </main>
    `,
  );
}

function riderList(world: World) {
  const newcomers = world.newcomers.filter(({ phone }) => !findByPhone(world.riders, phone));
  const people: (Pick<Rider, 'phone' | 'firstName' | 'lastName' | 'about'> & { id?: string })[] = [
    ...world.riders,
    ...newcomers.map(({ phone }) => ({
      phone,
      firstName: 'Somebody',
      lastName: 'new',
      about: 'is signing up',
    })),
  ];

  return html`<section id="riders">
    <h2>Riders</h2>
    <p>Any other number signs up a new rider.</p>
    <div class="riders" data-live="riders">
      ${people.map(({ id, phone, firstName, lastName, about }) => {
        const smsCode = world.smsCodes[phone];
        const emailCodes = world.heldMemberships
          .filter(({ riderId }) => riderId === id)
          .flatMap(({ emailCode }) => emailCode ?? []);
        return html`<article>
          <h3>${firstName} ${lastName}</h3>
          <p class="phone">${phone.replace(/^(\d{3})(\d{3})(\d{4})$/, '$1 $2 $3')}</p>
          ${
            smsCode
              ? html`<p class="sms">SMS code <strong>${smsCode}</strong></p>`
              : html`<p class="sms none">no SMS code yet</p>`
          }
          ${emailCodes.map(code => html`<p class="sms">E-mail code <strong>${code}</strong></p>`)}
          <p>${about}</p>
        </article>`;
      })}
    </div>
  </section>`;
}

function unitList(world: World, link: (code: string) => string) {
  return html`<section id="units">
    <h2>Units</h2>
    <p>Click a code to show it large, for another phone to scan.</p>
    ${world.systems.map(system => {
      const units = world.units.filter(({ systemGid }) => systemGid === system.gid);
      return html`<h3>${system.name} <small>${units.length}</small></h3>
        <div class="units">${units.map(unit => unitTile(unit, world, link(unit.code)))}</div>`;
    })}
    <h3>Codes that are refused <small>${world.badCodes.length}</small></h3>
    <div class="units">
      ${world.badCodes.map(
        ({ id, error, answers }) =>
          html`<div class="unit">
            ${qrCode(link(id))}<code>${id}</code><span>${error ?? `answers ${answers}`}</span>
          </div>`,
      )}
    </div>
  </section>`;
}

function unitTile({ gid, code, number, productName }: Unit, world: World, link: string) {
  const isRented = world.rentals.some(({ unitGid, endedAt }) => unitGid === gid && !endedAt);
  return html`<a class="unit" href="${link}">
    ${qrCode(link)}<code>${code}</code><span>${productName} #${number}</span>
    <em data-live="${code}" class="${isRented ? 'rented' : 'free'}">
      ${isRented ? 'in use' : 'free'}
    </em>
  </a>`;
}

function unitPage({ code, number, productName }: Unit, link: string) {
  const inApp = `${appUrl}/vexo?${new URLSearchParams({ qr_code: code })}`;
  return layout(
    `${productName} #${number}`,
    html`<main class="single">
      ${qrCode(link)}
      <h1>${productName} #${number}</h1>
      <p>Scan it in the app, or type <code>${code}</code></p>
      <p><a class="button" href="${inApp}" target="_blank">Open it in the app</a></p>
      <a href="/#units">All units</a>
    </main>`,
  );
}

/** The endpoints that have buttons to make their next call fail, hang, come late or come twice. */
const controllableEndpoints = {
  processQrCode: 'Scanning a unit',
  startRental: 'Starting a rental',
  unlockBluetooth: 'Getting the lock’s keys',
  unlockOldHardware: 'Unlocking over the network',
  endRental: 'Ending a rental',
  'PUT A /storage/*': 'Uploading a photo',
};

function controls(worldId: string) {
  const form = (command: string, content: Html) =>
    html`<form method="post" action="/control/${command}?world=${encodeURIComponent(worldId)}">
      ${content}
    </form>`;

  return html`<section id="control">
    <h2>Control</h2>
    <p>What shall happen the next time?</p>
    ${Object.entries(controllableEndpoints).map(([endpoint, title]) =>
      form(
        'plan',
        html`<b>${title}</b>
          <input type="hidden" name="endpoint" value="${endpoint}" />
          <input type="hidden" name="times" value="1" />
          <input type="hidden" name="message" value="The server cannot do this right now" />
          <input type="hidden" name="code" value="INTERNAL_SERVER_ERROR" />
          <input type="hidden" name="ms" value="5000" />
          <button name="kind" value="refuse">fails</button>
          <button name="kind" value="hang">hangs</button>
          <button name="kind" value="delay">5 s late</button>
          <button name="kind" value="answerTwice">twice</button>`,
      ),
    )}
    ${form('reset', html`<b>Everything</b><button class="reset">starts again</button>`)}
  </section>`;
}

function requestList({ requests }: RunningWorld) {
  return html`<section id="requests">
    <h2>Last requests</h2>
    <div data-live="requests" class="requests">
      ${requests
        .slice(-SHOWN_REQUESTS)
        .reverse()
        .map(
          ({ at, host, method, path, calls, status }) =>
            html`<p class="${status && status >= 400 ? 'failed' : ''}">
              <time>${at.slice(11, 19)}</time> <b>${host}</b> ${method}
              <span>${calls.map(({ name }) => name).join(', ') || path}</span>
              <b>${status ?? '…'}</b>
            </p>`,
        )}
      ${requests.length ? '' : 'None yet.'}
    </div>
  </section>`;
}
