package com.corvanta.kelvora;

import com.facebook.react.modules.network.OkHttpClientFactory;
import com.facebook.react.modules.network.OkHttpClientProvider;
import java.io.IOException;
import java.util.concurrent.TimeUnit;
import okhttp3.MediaType;
import okhttp3.OkHttpClient;
import okhttp3.Request;
import okhttp3.RequestBody;
import okio.BufferedSink;

/** Sends React Native's requests. Its own client would also keep every answer on the phone's disk, in clear. */
public class BackEndClient implements OkHttpClientFactory {
  @Override
  public OkHttpClient createNewNetworkModuleClient() {
    return OkHttpClientProvider.createClientBuilder()
        // A connection whose network has fallen silent would go on taking every request, and bring no answer.
        .pingInterval(10, TimeUnit.SECONDS)
        .addInterceptor(chain -> chain.proceed(sentOnce(chain.request())))
        .build();
  }

  /** Where the connection breaks before the answer, the client would send it again, and the back end obey it twice. */
  private static Request sentOnce(Request request) {
    RequestBody body = request.body();
    if (body == null) return request;
    RequestBody once =
        new RequestBody() {
          @Override
          public MediaType contentType() {
            return body.contentType();
          }

          @Override
          public long contentLength() throws IOException {
            return body.contentLength();
          }

          @Override
          public void writeTo(BufferedSink sink) throws IOException {
            body.writeTo(sink);
          }

          @Override
          public boolean isOneShot() {
            return true;
          }
        };
    return request.newBuilder().method(request.method(), once).build();
  }
}
