const { writeFileSync } = require('node:fs');
const { dirname, join } = require('node:path');
const { withAppDelegate, withMainApplication } = require('expo/config-plugins');
const adding = require('./adding.cjs');

/**
 * By itself Android waits without end: for a host's first address, though there may be others, and on a
 * connection that the network has forgotten. One without an answer for so long is looked at before it is
 * used again. (A `pingInterval` would do that too, but break off a photo on its way over a weak signal,
 * behind which its question waits.) It ends a moment before the app gives up, as what the app breaks off
 * tells nothing of the connection. And those that rest while the app does are seldom there when the shopper
 * comes back from paying.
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
 * Left to themselves, phones write what the back end says of a customer to their disk, and an iPhone
 * gives it again from its memory, also to the next customer. It gives up after a minute without news, as
 * while a photo is on its way over a weak signal: the app itself ends what takes too long. And when a
 * connection breaks, Android sends the request again: a purchase is made twice. A body that can be sent only
 * once prevents that, while the other addresses of a host are still tried.
 */
module.exports = (config) => {
  const withClient = withMainApplication(config, (shell) => {
    const folder = dirname(shell.modResults.path);
    writeFileSync(join(folder, 'HttpClient.kt'), client(shell.android.package));
    return adding(application)(shell);
  });
  return withAppDelegate(withClient, adding(delegate));
};
