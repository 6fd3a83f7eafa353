const { withMainActivity } = require('expo/config-plugins');

const START = `super.onCreate(null)
  }`;

const START_WITH_LINKS = `// Android also starts the app with the link of the last time when it restores the app, and when the user opens it from
    // the list of recent apps. Do not open that link again.
    val isFromHistory = intent.flags and android.content.Intent.FLAG_ACTIVITY_LAUNCHED_FROM_HISTORY != 0
    if (savedInstanceState != null || isFromHistory) {
      intent = android.content.Intent(android.content.Intent.ACTION_MAIN)
    }
    ${START}

  override fun onNewIntent(intent: android.content.Intent) {
    // The JavaScript is not told of a link that arrives before it has started. It then reads the activity's own intent.
    setIntent(intent)
    super.onNewIntent(intent)
  }`;

/** Opens links on Android also if the system has ended the app in the background, and each of them only once. */
module.exports = function withLateLinks(config) {
  return withMainActivity(config, (change) => {
    const { contents } = change.modResults;
    if (contents.includes(START_WITH_LINKS)) return change;
    if (!contents.includes(START)) throw new Error('The main activity has changed, so links cannot be added to it');
    change.modResults.contents = contents.replace(START, () => START_WITH_LINKS);
    return change;
  });
};
