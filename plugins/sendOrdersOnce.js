const { withMainApplication } = require('expo/config-plugins');

const start = 'loadReactNative(this)';
const sendOnce = `${start}
    val connections = okhttp3.ConnectionPool()
    com.facebook.react.modules.network.NetworkingModule.setCustomClientBuilder { client ->
      client.connectionPool(connections).addInterceptor { chain ->
        val call = chain.request()
        if (call.method == "GET" || call.method == "HEAD") return@addInterceptor chain.proceed(call)
        connections.evictAll() // an order might get lost on an idle connection that the bank is just closing
        val body = object : okhttp3.RequestBody() {
          override fun contentType() = call.body?.contentType()
          override fun contentLength() = call.body?.contentLength() ?: 0L
          override fun writeTo(sink: okio.BufferedSink) { call.body?.writeTo(sink) }
          override fun isOneShot() = true // forbids OkHttp to send it again
        }
        chain.proceed(call.newBuilder().method(call.method, body).build())
      }
    }`;

/** Keeps Android's HTTP library from repeating an order when the connection breaks: the bank may have taken it. */
module.exports = (config) =>
  withMainApplication(config, (application) => {
    const { contents } = application.modResults;
    if (!contents.includes(start)) throw new Error(`MainApplication has no "${start}" any more`);
    application.modResults.contents = contents.replace(start, sendOnce);
    return application;
  });
