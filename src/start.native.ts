import '@/shell/start/shareReact';
// The phone may start the app without a screen, only to record where a ride is.
import '@/services/tracking/registerHeadlessTask';
import 'expo-router/entry';
