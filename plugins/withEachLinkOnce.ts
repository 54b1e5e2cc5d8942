import { type ConfigPlugin, withMainActivity } from 'expo/config-plugins';

import { insertAfter } from './insertAfter';

/**
 * When Android starts the app anew, after it has ended it or from the list of recent apps, it hands
 * over the link that once opened it. That has been followed, perhaps to a rental long over. A link or
 * message that is tapped while the app comes back takes its place.
 */
const startsAfresh = `
    val isFromHistory = (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) intent = Intent(Intent.ACTION_MAIN)`;
// Expo passes on nothing that arrives before the script is ready: a server's message would be lost.
const takesNewLink = `
  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    val message = intent.extras
    if (reactDelegate == null && message?.containsKey("google.message_id") == true) {
      expo.modules.notifications.notifications.NotificationManager.onNotificationResponseFromExtras(message)
    }
    super.onNewIntent(intent)
  }
`;

const withEachLinkOnce: ConfigPlugin = config =>
  withMainActivity(config, project => {
    const additions = [
      ['import android.os.Build', '\nimport android.content.Intent'],
      ['class MainActivity : ReactActivity() {', takesNewLink],
      ['fun onCreate(savedInstanceState: Bundle?) {', startsAfresh],
    ] as const;
    for (const [place, addition] of additions) {
      project.modResults.contents = insertAfter(project.modResults.contents, place, addition);
    }
    return project;
  });

export default withEachLinkOnce;
