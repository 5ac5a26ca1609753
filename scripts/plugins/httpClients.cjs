const { writeFileSync } = require('node:fs');
const { dirname, join } = require('node:path');
const { withAppDelegate, withMainApplication } = require('expo/config-plugins');
const adding = require('./adding.cjs');

/**
 * By itself Android goes on with a connection that the network has forgotten, for up to a quarter of an
 * hour in which nothing gets through: it has to ask now and then whether the other end is there. The
 * question waits behind what is being sent, so asked more often it would break off a photo on its way over
 * a weak signal. And of a host with several addresses Android would wait for the first one only.
 */
const client = (name) => `package ${name}

import com.facebook.react.modules.network.OkHttpClientProvider
import java.util.concurrent.TimeUnit
import okhttp3.RequestBody
import okio.BufferedSink

private class BodySentOnce(private val body: RequestBody) : RequestBody() {
  override fun contentType() = body.contentType()
  override fun contentLength() = body.contentLength()
  override fun writeTo(sink: BufferedSink) = body.writeTo(sink)
  override fun isOneShot() = true
}

fun useOwnHttpClient() {
  OkHttpClientProvider.setOkHttpClientFactory {
    OkHttpClientProvider.createClientBuilder()
      .connectTimeout(10, TimeUnit.SECONDS)
      .pingInterval(30, TimeUnit.SECONDS)
      .addInterceptor { chain ->
        val request = chain.request()
        val body = request.body?.let { BodySentOnce(it) }
        chain.proceed(request.newBuilder().method(request.method, body).build())
      }
      .build()
  }
}
`;

const application = [[/(\n {4}super\.onCreate\(\))/, '\n    useOwnHttpClient()']];

const delegate = [
  [
    /(didFinishLaunchingWithOptions launchOptions: [^{]*\{)/,
    `
    ExpoFetchCustomExtension.setCustomURLSessionConfigurationProvider {
      let configuration = URLSessionConfiguration.ephemeral
      configuration.urlCache = nil
      return configuration
    }`,
  ],
];

/**
 * Left to themselves, phones write what the back end says of a customer to their disk, and an iPhone
 * gives it again from its memory, also to the next customer. And when a connection breaks, Android
 * sends the request again: a purchase is made twice. A body that can be sent only once prevents that,
 * while the other addresses of a host are still tried.
 */
module.exports = (config) => {
  const withClient = withMainApplication(config, (shell) => {
    const folder = dirname(shell.modResults.path);
    writeFileSync(join(folder, 'HttpClient.kt'), client(shell.android.package));
    return adding(application)(shell);
  });
  return withAppDelegate(withClient, adding(delegate));
};
