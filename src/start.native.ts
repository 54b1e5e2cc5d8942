// The phone may start the app without a screen, only to record where a ride is.
import '@/shell/start/shareReact';
import '@/services/tracking/registerHeadlessTask';
import 'expo-router/entry';
