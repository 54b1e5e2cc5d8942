import '@/shell/start/markReactAsEsModule';
// Android also starts the app without a screen, only to record positions during a rental.
import '@/services/tracking/registerHeadlessTask';
import '@/shell/start/renewTimeZone';
import 'expo-router/entry';
