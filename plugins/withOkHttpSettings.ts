import { type ConfigPlugin, withMainApplication } from 'expo/config-plugins';

import { insertAfter } from './insertAfter';

const provider = 'com.facebook.react.modules.network.OkHttpClientProvider';

/**
 * Lets Android recover from dead connections:
 * - HTTP/1.1: with HTTP/2 all requests share a connection, and a dead one is kept for 15 minutes.
 * - Unused connections close after 10 seconds: they often die while the phone is in a pocket.
 * - IPv4 first: on some Wi-Fi IPv6 does not work, and each IPv6 address would be tried for minutes.
 *
 * When a phone changes from Wi-Fi to mobile data, OkHttp sends an unanswered request again. The server refuses
 * a second start or end of a rental, but would open a lock or charge for a membership twice. So those requests
 * are sent only once, and over a new connection, since they would fail if the server had closed an old one.
 */
const createHttpClient = `
    ${provider}.setOkHttpClientFactory {
      val connections = okhttp3.ConnectionPool(5, 10, java.util.concurrent.TimeUnit.SECONDS)
      fun isOnlySentOnce(request: okhttp3.Request) =
        request.method == "POST" && request.url.encodedPath.contains(Regex("unlock(Old)?Hardware|[mM]embership"))
      ${provider}.createClientBuilder()
        .dns(object : okhttp3.Dns {
          override fun lookup(hostname: String) =
            okhttp3.Dns.SYSTEM.lookup(hostname).sortedBy { it is java.net.Inet6Address }
        })
        .protocols(listOf(okhttp3.Protocol.HTTP_1_1))
        .connectionPool(connections)
        .addInterceptor { chain ->
          if (isOnlySentOnce(chain.request())) connections.evictAll()
          chain.proceed(chain.request())
        }
        .addNetworkInterceptor { chain ->
          try {
            chain.proceed(chain.request())
          } catch (error: java.io.IOException) {
            // OkHttp does not repeat a request after a ProtocolException.
            throw if (isOnlySentOnce(chain.request())) java.net.ProtocolException(error.message) else error
          }
        }
        .build()
    }`;

const withOkHttpSettings: ConfigPlugin = config =>
  withMainApplication(config, project => {
    const { contents } = project.modResults;
    project.modResults.contents = insertAfter(contents, 'super.onCreate()', createHttpClient);
    return project;
  });

export default withOkHttpSettings;
