import { randomInt } from 'node:crypto';

import { SandboxError } from '../context';
import { findByPhone, type Newcomer, nextNumber, type World } from '../world';
import { createRider } from '../world/riders';
import type { MutationsNamed, QueriesNamed } from './answers.types';

export const accountQueries: QueriesNamed<'userInfo' | 'userWalletRoute' | 'checkVersion'> = {
  userInfo: (_input, { user }) => ({
    id: user.id,
    fullName: `${user.firstName} ${user.lastName}`,
    firstName: user.firstName,
    lastName: user.lastName,
    email: user.email,
    sendEmails: user.sendEmails,
  }),

  userWalletRoute: (_input, { user }) => user.wallet,

  checkVersion: ({ version }, { world: { appVersions } }) => ({
    forceUpgrade: isOlder(version, appVersions.oldestAllowed),
    recommendUpgrade: isOlder(version, appVersions.newest),
  }),
};

export const accountMutations: MutationsNamed<
  'login' | 'smsVerify' | 'setUserInfo' | 'updateUserInfo' | 'deleteUser'
> = {
  login({ phone, countryCode, captchaToken }, { world, redeemCaptchaToken }) {
    const person = findPerson(world, phone) ?? createNewcomer(phone, countryCode);
    // The captcha is only needed for the first code: "Resend" works without it.
    const isResend = person.phone in world.smsCodes;
    if (!redeemCaptchaToken(captchaToken ?? '') && !isResend) {
      throw new SandboxError('Please confirm that you are not a robot', 'FORBIDDEN');
    }

    const isKnown = findByPhone(world.riders, phone) !== undefined;
    if (!isKnown && !world.newcomers.includes(person)) world.newcomers.push(person);
    world.smsCodes[person.phone] = String(randomInt(1_000, 10_000));
    return {
      message: { signUp: !isKnown, phone: person.phone, phoneWithCode: person.phoneWithCode },
    };
  },

  setUserInfo({ phone, firstName, lastName, email }, { world }) {
    const person = findByPhone(world.newcomers, phone);
    if (!person) throw new SandboxError('This number is not signing up');
    Object.assign(person, { firstName, lastName, email });
    return { message: 'Saved' };
  },

  smsVerify({ phone, smsCode }, { world }) {
    const person = findPerson(world, phone);
    if (!person || world.smsCodes[person.phone] !== smsCode) {
      throw new SandboxError('The code you entered is not correct');
    }
    const rider = findByPhone(world.riders, phone) ?? signUp(world, person);
    delete world.smsCodes[person.phone];
    return { message: { token: rider.token } };
  },

  updateUserInfo({ body: { firstName, lastName, email, sendEmails } }, { user }) {
    if (!/^[^\s@]+@[^\s@]+\.[^\s@]+$/.test(email)) {
      const issue = { path: ['email'], message: 'Invalid email address' };
      throw new SandboxError(JSON.stringify([issue]));
    }
    const names = { firstName: firstName.trim(), lastName: lastName.trim() };
    Object.assign(user, names, { email, sendEmails });
    return { message: 'Saved' };
  },

  deleteUser(_input, { world, user }) {
    if (world.rentals.some(({ riderId, endedAt }) => riderId === user.id && !endedAt)) {
      throw new SandboxError('Please end your running rentals first', 'PRECONDITION_FAILED');
    }
    world.riders = world.riders.filter(rider => rider !== user);
    return { message: 'Deleted' };
  },
};

function findPerson(world: World, phone: string): Newcomer | undefined {
  return findByPhone(world.riders, phone) ?? findByPhone(world.newcomers, phone);
}

function createNewcomer(phone: string, countryCode: string): Newcomer {
  const number = phone.replace(/\D/g, '');
  const code = countryCode.replace(/\D/g, '') || '1';
  return { phone: number, phoneWithCode: `${code}${number}` };
}

function signUp(world: World, person: Newcomer) {
  const { phone, phoneWithCode, firstName, lastName, email } = person;
  if (!firstName || !lastName) throw new SandboxError('Please tell us your name first');
  const names = { firstName, lastName, email };
  const rider = createRider(nextNumber(world), { phone, phoneWithCode, ...names });
  world.riders.push(rider);
  world.newcomers = world.newcomers.filter(other => other !== person);
  return rider;
}

function isOlder(version: string, otherVersion: string) {
  return version.localeCompare(otherVersion, 'en', { numeric: true }) < 0;
}
