import type { QueriesNamed } from './answers.types';

export const legalQueries: QueriesNamed<'getLegal' | 'partnerPrivacy' | 'partnerTos'> = {
  getLegal: () =>
    page('Legal information', [
      'This is a place for trying the app. Nothing here is rented, and nobody pays.',
    ]),
  partnerPrivacy: () =>
    page('Privacy Policy', ['Everything that you enter here is forgotten when the sandbox ends.']),
  partnerTos: () =>
    page('Terms of Service', [
      'Ride with care, and return what you rent.',
      'You pay for the time between the start and the end of a rental.',
    ]),
};

function page(title: string, paragraphs: string[]) {
  return `<h1>${title}</h1>${paragraphs.map(text => `<p>${text}</p>`).join('')}`;
}
