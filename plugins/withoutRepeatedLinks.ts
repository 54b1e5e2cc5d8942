import { type ConfigPlugin, withMainActivity } from 'expo/config-plugins';

import { insertAfter } from './insertAfter';

/**
 * When Android restarts the app, from the recent apps or after it has killed it, it passes the link
 * that once opened the app. The app has followed that link before, so this drops it.
 */
const dropOldLink = `
    val isFromHistory = (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) intent = Intent(Intent.ACTION_MAIN)`;
// Expo drops a push message that is tapped before the JavaScript runs: this passes it on directly.
const keepNewLink = `
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    val message = intent.extras
    if (reactDelegate == null && message?.containsKey("google.message_id") == true) {
      expo.modules.notifications.notifications.NotificationManager.onNotificationResponseFromExtras(message)
    }
    super.onNewIntent(intent)
  }
`;

const withoutRepeatedLinks: ConfigPlugin = config =>
  withMainActivity(config, project => {
    const insertions = [
      ['import android.os.Build', '\nimport android.content.Intent'],
      ['class MainActivity : ReactActivity() {', keepNewLink],
      ['fun onCreate(savedInstanceState: Bundle?) {', dropOldLink],
    ] as const;
    for (const [line, addition] of insertions) {
      project.modResults.contents = insertAfter(project.modResults.contents, line, addition);
    }
    return project;
  });

export default withoutRepeatedLinks;
