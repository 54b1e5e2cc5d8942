import { type ConfigPlugin, withMainActivity } from 'expo/config-plugins';

import { insertAfter } from './insertAfter';

/**
 * An app that is restarted from the recent apps, or after Android had ended it to free memory, gets
 * the link that opened it the first time. It has followed that link already, so this drops it.
 */
const dropOldLink = `
    val isFromHistory = (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) intent = Intent(Intent.ACTION_MAIN)`;

/**
 * A link or a push message that is tapped while the app still starts would be lost. `setIntent`
 * keeps the link, and the message is handed to expo-notifications 57 directly:
 * https://github.com/expo/expo/issues/49254
 */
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
