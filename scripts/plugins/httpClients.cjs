const { writeFileSync } = require('node:fs');
const { dirname, join } = require('node:path');
const { withAppDelegate, withMainApplication } = require('expo/config-plugins');
const adding = require('./adding.cjs');

/**
 * React Native's HTTP client for Android has no timeouts: it waits for a host's first address, even
 * if that is dead, and on connections that the network has dropped. After a read timeout, it tests
 * the connection before using it again. (A `pingInterval` would do so too, but its ping waits
 * behind a photo on its way over a weak signal, and would break that off.) The timeout comes a
 * moment before the app's own: a request that the app cancels says nothing about the connection.
 * Idle connections are closed when the shopper leaves the app: few last until they have paid.
 */
const client = (name) => `package ${name}

import android.app.Application
import android.content.ComponentCallbacks2
import android.content.res.Configuration
import com.facebook.react.modules.network.OkHttpClientProvider
import java.util.concurrent.TimeUnit
import kotlin.concurrent.thread
import okhttp3.ConnectionPool
import okhttp3.RequestBody
import okio.BufferedSink

private const val SILENCE_MS = 28_000
private const val SLOWEST_BYTES = 16

private class BodySentOnce(private val body: RequestBody) : RequestBody() {
  override fun contentType() = body.contentType()
  override fun contentLength() = body.contentLength()
  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
  override fun isOneShot() = true
}

private class ClosedAtRest(private val connections: ConnectionPool) : ComponentCallbacks2 {
  override fun onTrimMemory(level: Int) {
    if (level == ComponentCallbacks2.TRIM_MEMORY_UI_HIDDEN) thread { connections.evictAll() }
  }
  override fun onConfigurationChanged(newConfig: Configuration) {}
  override fun onLowMemory() {}
}

fun useOwnHttpClient(app: Application) {
  val connections = ConnectionPool()
  app.registerComponentCallbacks(ClosedAtRest(connections))
  OkHttpClientProvider.setOkHttpClientFactory {
    OkHttpClientProvider.createClientBuilder()
      .connectionPool(connections)
      .connectTimeout(10, TimeUnit.SECONDS)
      .addInterceptor { chain ->
        val request = chain.request()
        val body = request.body?.let { BodySentOnce(it) }
        val sending = (body?.contentLength() ?: 0).toInt() / SLOWEST_BYTES
        chain
          .withReadTimeout(SILENCE_MS + sending, TimeUnit.MILLISECONDS)
          .proceed(request.newBuilder().method(request.method, body).build())
      }
      .build()
  }
}
`;

const application = [[/(\n {4}super\.onCreate\(\))/, '\n    useOwnHttpClient(this)']];

const delegate = [
  [
    /(didFinishLaunchingWithOptions launchOptions: [^{]*\{)/,
    `
    ExpoFetchCustomExtension.setCustomURLSessionConfigurationProvider {
      let configuration = URLSessionConfiguration.ephemeral
      configuration.urlCache = nil
      configuration.timeoutIntervalForRequest = 300
      return configuration
    }`,
  ],
];

/**
 * By default, phones cache a customer's answers on their disk, and iPhones also in memory, even for
 * the next customer. An iPhone gives up after a minute without data, as while it sends a photo over
 * a weak signal: the app has timeouts of its own. And Android repeats a request when its connection
 * breaks, so that a purchase is made twice. A body that can be sent only once prevents that, while
 * the other addresses of a host are still tried.
 */
module.exports = (config) => {
  const withClient = withMainApplication(config, (shell) => {
    const folder = dirname(shell.modResults.path);
    writeFileSync(join(folder, 'HttpClient.kt'), client(shell.android.package));
    return adding(application)(shell);
  });
  return withAppDelegate(withClient, adding(delegate));
};
