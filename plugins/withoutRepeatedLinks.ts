import { type ConfigPlugin, withMainActivity } from 'expo/config-plugins';

import { insertAfter } from './insertAfter';

/**
 * An app that is restarted from the recent apps, or after Android had ended it to free memory, gets
 * the link that opened it the first time. It has followed that link already, so this drops it.
 */
const dropOldLink = `
    val isFromHistory = (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) intent = Intent(Intent.ACTION_MAIN)
    dropFalseMessage(intent)`;

/**
 * A link or a push message that is tapped while the app still starts would be lost. `setIntent`
 * keeps the link, and the message is handed to expo-notifications 57 directly:
 * https://github.com/expo/expo/issues/49254
 */
const keepNewLink = `
  override fun onNewIntent(intent: Intent) {
    dropFalseMessage(intent)
    setIntent(intent)
    val message = intent.extras
    if (reactDelegate == null && message?.containsKey("google.message_id") == true) {
      expo.modules.notifications.notifications.NotificationManager.onNotificationResponseFromExtras(message)
    }
    super.onNewIntent(intent)
  }
`;

/**
 * Drops a push message that arrives in a link: a web page's "intent:" link can carry one, which would open any
 * screen with any parameters. Real messages come without an address (`intent.data`).
 */
const dropFalseMessage = `
  private fun dropFalseMessage(intent: Intent) {
    if (intent.data != null) intent.removeExtra("google.message_id")
  }
`;

const withoutRepeatedLinks: ConfigPlugin = config =>
  withMainActivity(config, project => {
    const insertions = [
      ['import android.os.Build', '\nimport android.content.Intent'],
      ['class MainActivity : ReactActivity() {', dropFalseMessage + keepNewLink],
      ['fun onCreate(savedInstanceState: Bundle?) {', dropOldLink],
    ] as const;
    for (const [line, addition] of insertions) {
      project.modResults.contents = insertAfter(project.modResults.contents, line, addition);
    }
    return project;
  });

export default withoutRepeatedLinks;
