import { type ConfigPlugin, withMainApplication } from 'expo/config-plugins';

const provider = 'com.facebook.react.modules.network.OkHttpClientProvider';

/**
 * Networks drop connections without a word. Over HTTP/2 all requests share one, which stays when a
 * request is given up: Android would go on asking over a dead one for up to a quarter of an hour,
 * however often the rider tries again. Over HTTP/1.1 each request that is given up ends its own.
 *
 * Many die while they rest, so a phone that comes out of a pocket asks over a new one.
 */
const asksOverLiveConnections = `
    ${provider}.setOkHttpClientFactory {
      ${provider}.createClientBuilder()
        .protocols(listOf(okhttp3.Protocol.HTTP_1_1))
        .connectionPool(okhttp3.ConnectionPool(5, 10, java.util.concurrent.TimeUnit.SECONDS))
        .build()
    }`;

const withLiveConnections: ConfigPlugin = config =>
  withMainApplication(config, project => {
    const start = 'super.onCreate()';
    const { contents } = project.modResults;
    if (contents.includes(asksOverLiveConnections)) return project;
    if (!contents.includes(start)) throw new Error('Cannot change how Android asks the server.');
    project.modResults.contents = contents.replace(start, start + asksOverLiveConnections);
    return project;
  });

export default withLiveConnections;
