import { randomUUID } from 'node:crypto';

import type { PushDeviceRecord, StoredDocument } from '@/services/records';

import { FileAnswer, type PublicRestAnswers, type RestAnswers, SandboxError } from '../context';
import type { HeldMembership, World } from '../world';
import { drawImage } from '../world/images';
import { fleetFor } from '../world/region';
import { checkReturnLocation } from './checkReturnLocation';
import { findOrRefuse, findOwnRental } from './find';
import { countAvailable } from './records';

export const rest: RestAnswers = {
  'GET A /user/v5/user/': (_request, { user }) => ({
    message: {
      id: user.id,
      stripeCustomerId: user.stripeCustomerId,
      firstName: user.firstName,
      lastName: user.lastName,
      fullName: `${user.firstName} ${user.lastName}`,
      latitude: user.latitude,
      longitude: user.longitude,
    },
  }),

  'POST A /user/v5/user/updatedeviceid'({ body }) {
    const { deviceToken } = (body ?? {}) as Partial<PushDeviceRecord>;
    if (!deviceToken) throw new SandboxError('"deviceToken" is missing');
    return { message: 'Saved' };
  },

  'POST A /user/v5/billing/setupintent'(_request, { user }) {
    if (!user.stripeCustomerId) return { status: 400, message: 'No such customer' };
    const intent = `seti_${randomUUID()}`;
    return {
      status: 200,
      message: { client_secret: `${intent}_secret`, customer: user.stripeCustomerId },
    };
  },

  'GET B /user/v5/station/userstations/'(_request, { user, world }) {
    const fleet = fleetFor(user, world);
    return {
      message: fleet.stations.map(
        ({ radius: _radius, pictureCount: _pictureCount, ...station }) => ({
          ...station,
          systemName: fleet.systems.find(({ gid }) => gid === station.system_gid)?.name,
          numModules: countAvailable(station.gid, world, fleet),
        }),
      ),
    };
  },

  'GET A /v6/rental/:id/location-check'({ path, query }, context) {
    const rental = findOwnRental(path.id ?? '', context);
    const latitude = Number(query.get('latitude') ?? NaN);
    const longitude = Number(query.get('longitude') ?? NaN);
    if (Number.isNaN(latitude + longitude)) throw new SandboxError('Your position is missing');
    return checkReturnLocation(
      rental,
      { latitude, longitude },
      fleetFor(context.user, context.world),
    );
  },

  'POST A /user/v5/user/storage/upload/signed-url'({ body }, { user, uploadUrl }) {
    const { blob_name = '', content_type } = (body ?? {}) as Record<string, string | undefined>;
    if (!blob_name.startsWith(`images/memberships/${user.id}/`) || !content_type) {
      throw new SandboxError('Riders can only store documents of their own', 'FORBIDDEN');
    }
    return { message: { url: uploadUrl(`documents/${blob_name}`, content_type) } };
  },

  'PUT A /v6/membership/user/:id/documents'({ path, body }, { world, user }) {
    const { documents_url } = (body ?? {}) as { documents_url?: StoredDocument[] };
    if (!documents_url?.length) throw new SandboxError('"documents_url" is missing');
    const isWanted = (held: HeldMembership) => held.id === path.id && held.riderId === user.id;
    findOrRefuse(world.heldMemberships, 'membership', isWanted).documents = documents_url;
    return { message: 'Saved' };
  },
};

/** The pictures of the sandbox. All are SVG, even if a path ends in ".png". */
export const images: PublicRestAnswers = {
  'GET A /images/:name': ({ path }) => createPictureResponse(path.name),
  'GET A /user/v5/system/banner/:gid/banner.png': ({ path }, { world }) =>
    createPictureResponse(`${findSubject(path.gid, world)}-banner.svg`),
  'GET B /user/v5/system/icon/:gid/logo.png': ({ path }, { world }) =>
    createPictureResponse(`${findSubject(path.gid, world)}-logo.svg`),
};

function createPictureResponse(name = '') {
  const drawing = drawImage(name);
  if (!drawing) throw new SandboxError('No such picture', 'NOT_FOUND');
  return new FileAnswer('image/svg+xml', drawing);
}

function findSubject(systemGid: string | undefined, { systems }: World) {
  return findOrRefuse(systems, 'system', ({ gid }) => gid === systemGid).subject;
}
