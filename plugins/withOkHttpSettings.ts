import { type ConfigPlugin, withMainApplication } from 'expo/config-plugins';

import { insertAfter } from './insertAfter';

const provider = 'com.facebook.react.modules.network.OkHttpClientProvider';

/**
 * Lets Android recover from dead connections:
 * - HTTP/1.1: with HTTP/2 all requests share a connection, and a dead one is kept for 15 minutes.
 * - Unused connections close after 10 seconds: they often die while the phone is in a pocket.
 * - IPv4 first: on some Wi-Fi IPv6 does not work, and each IPv6 address would be tried for minutes.
 */
const createHttpClient = `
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

const withOkHttpSettings: ConfigPlugin = config =>
  withMainApplication(config, project => {
    const { contents } = project.modResults;
    project.modResults.contents = insertAfter(contents, 'super.onCreate()', createHttpClient);
    return project;
  });

export default withOkHttpSettings;
