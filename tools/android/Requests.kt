package requests

import com.facebook.react.modules.network.NetworkingModule
import java.io.IOException
import java.net.ProtocolException
import java.net.SocketTimeoutException
import java.util.concurrent.TimeUnit
import okhttp3.Call
import okhttp3.Connection
import okhttp3.ConnectionPool
import okhttp3.EventListener
import okhttp3.Interceptor
import okhttp3.Protocol
import okhttp3.Response
import okhttp3.internal.http2.ConnectionShutdownException
import okhttp3.internal.http2.ErrorCode
import okhttp3.internal.http2.StreamResetException

/**
 * By default, Android's HTTP client caches responses on disk, can send a request twice if the connection breaks, and
 * keeps using a dead connection after the phone has switched networks.
 */
fun configureRequests() =
  NetworkingModule.setCustomClientBuilder { client ->
    client.cache(null).connectionPool(connections).eventListener(connectionListener).addNetworkInterceptor(::sendOnce)
  }

private fun newConnections() = ConnectionPool(5, 30, TimeUnit.SECONDS)

@Volatile private var connections = newConnections()

private val connectionListener = object : EventListener() {
  // The connection may be dead, so later requests open a new one.
  override fun canceled(call: Call) {
    connections = newConnections()
  }

  // Closes the socket if the server has closed the connection, so that OkHttp opens another one. OkHttp itself only
  // checks connections that were idle for 10 s, and a request with a body would fail on the others.
  override fun connectionAcquired(call: Call, connection: Connection) {
    if (connection.protocol() == Protocol.HTTP_2) return
    val socket = connection.socket()
    val read = runCatching {
      socket.soTimeout = 1
      socket.getInputStream().read()
    }
    if (read.exceptionOrNull() !is SocketTimeoutException) runCatching { socket.close() }
  }
}

private fun sendOnce(chain: Interceptor.Chain): Response {
  val request = chain.request()
  try {
    return chain.proceed(request)
  } catch (e: IOException) {
    val isUnprocessed =
      e is ConnectionShutdownException || (e is StreamResetException && e.errorCode == ErrorCode.REFUSED_STREAM)
    if (request.body == null || isUnprocessed) throw e
    // After most other exceptions, OkHttp would send the request again.
    throw ProtocolException(e.message).initCause(e)
  }
}
