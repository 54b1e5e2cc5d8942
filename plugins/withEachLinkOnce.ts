import { type ConfigPlugin, withMainActivity } from 'expo/config-plugins';

/**
 * When Android starts the app anew, after it has ended it or from the list of recent apps, it hands
 * over the link that once opened it. That has been followed, perhaps to a rental long over. A link
 * that is tapped while the app comes back takes its place.
 */
const startsAfresh = `
    val isFromHistory = (intent.flags and Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY) != 0
    if (savedInstanceState != null || isFromHistory) intent = Intent(Intent.ACTION_MAIN)`;
const takesNewLink = `  override fun onNewIntent(intent: Intent) {
    setIntent(intent)
    super.onNewIntent(intent)
  }

`;

const withEachLinkOnce: ConfigPlugin = config =>
  withMainActivity(config, project => {
    const onCreate = '  override fun onCreate(savedInstanceState: Bundle?) {';
    const { contents } = project.modResults;
    if (contents.includes(takesNewLink)) return project;
    if (!contents.includes(onCreate))
      throw new Error('Cannot change how the app starts on Android.');

    project.modResults.contents = contents
      .replace(
        'import android.os.Build\n',
        'import android.content.Intent\nimport android.os.Build\n',
      )
      .replace(onCreate, takesNewLink + onCreate + startsAfresh);
    return project;
  });

export default withEachLinkOnce;
