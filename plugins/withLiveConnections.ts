import { type ConfigPlugin, withMainApplication } from 'expo/config-plugins';

import { insertAfter } from './insertAfter';

const provider = 'com.facebook.react.modules.network.OkHttpClientProvider';

/**
 * Networks drop connections without a word. Over HTTP/2 all requests share one, which stays when a
 * request is given up: Android would go on asking over a dead one for up to a quarter of an hour,
 * however often the rider tries again. Over HTTP/1.1 each request that is given up ends its own.
 *
 * Many die while they rest, so a phone that comes out of a pocket asks over a new one.
 *
 * Some Wi-Fi has IPv6 that leads nowhere. Android would try these addresses first, each for minutes.
 */
const liveConnections = `
    ${provider}.setOkHttpClientFactory {
      ${provider}.createClientBuilder()
        .dns(object : okhttp3.Dns {
          override fun lookup(hostname: String) =
            okhttp3.Dns.SYSTEM.lookup(hostname).sortedBy { it is java.net.Inet6Address }
        })
        .protocols(listOf(okhttp3.Protocol.HTTP_1_1))
        .connectionPool(okhttp3.ConnectionPool(5, 10, java.util.concurrent.TimeUnit.SECONDS))
        .build()
    }`;

const withLiveConnections: ConfigPlugin = config =>
  withMainApplication(config, project => {
    const { contents } = project.modResults;
    project.modResults.contents = insertAfter(contents, 'super.onCreate()', liveConnections);
    return project;
  });

export default withLiveConnections;
