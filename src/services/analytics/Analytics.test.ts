import type { Analytics as AnalyticsType } from './Analytics';

const client = { track: jest.fn(), identify: jest.fn() };
const mockCreateClient = jest.fn();
jest.mock('./analyticsClient', () => ({ createAnalyticsClient: mockCreateClient }));
jest.mock('@/services/device/device', () => ({ device: { appVersion: '4.2.0' } }));

let Analytics: typeof AnalyticsType;

beforeEach(() => {
  jest.resetAllMocks();
  mockCreateClient.mockResolvedValue(client);
  jest.isolateModules(() => ({ Analytics } = require('./Analytics')));
});

const common = { app_name: 'Velkaro Vexo App', app_version: '4.2.0' };
const timestamp = expect.stringMatching(/^\d{4}-\d\d-\d\dT\d\d:\d\d:\d\d\.\d{3}Z$/);

test('the first events make one client, and keep their order and own properties', async () => {
  const ownVersion = { rental_id: 'R1', app_version: 'other' };
  expect(mockCreateClient).not.toHaveBeenCalled();

  await Promise.all([
    Analytics.trackButtonClick('Door is Locked', '+15550100', 'endRental', 'R1', 7),
    Analytics.trackScreenView('QR Scanner'),
    Analytics.track('Receipt Screen Closed', ownVersion),
  ]);

  expect(mockCreateClient).toHaveBeenCalledTimes(1);
  expect(client.track.mock.calls).toEqual([
    ['Button Clicked - Door Is Locked', { ...common, rental_id: 'R1', hardware_id: 7, timestamp }],
    ['Screen View', { ...common, page_name: 'QR Scanner', page_params: undefined, timestamp }],
    ['Receipt Screen Closed', { ...common, app_version: 'other', rental_id: 'R1' }],
  ]);
});

test.each([
  { phone: '+15550100', id: '+15550100' },
  { phone: '', id: 'not_available' },
])('a rider with the phone "$phone" is known as $id', async ({ phone, id }) => {
  await Analytics.identify(phone);
  expect(client.identify).toHaveBeenCalledWith(id);
  expect(client.track).toHaveBeenCalledWith('App launched', { ...common, user_id: id, timestamp });
});

test('a failing analytics service raises no error and is tried again', async () => {
  jest.spyOn(console, 'log').mockImplementation(() => {});
  mockCreateClient.mockRejectedValueOnce(new Error('no network'));
  await Analytics.identify('+15550100');

  client.track.mockImplementationOnce(() => {
    throw new Error('broken');
  });
  await Analytics.trackRentalRating('R1', 5);
  await Analytics.trackRentalRating('R2', 4);
  expect(client.track).toHaveBeenLastCalledWith(
    'Rental Rating Submitted',
    expect.objectContaining({ rental_id: 'R2' }),
  );
});
