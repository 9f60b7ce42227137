package norvella.platform

import android.webkit.CookieManager
import expo.modules.kotlin.Promise
import expo.modules.kotlin.functions.Queues
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** The cookies that all web views of the app share. */
class WebCookies : Module() {
  override fun definition() = ModuleDefinition {
    Name("WebCookies")

    AsyncFunction("getAll") { address: String ->
      CookieManager.getInstance().getCookie(address) ?: ""
    }.runOnQueue(Queues.MAIN)

    AsyncFunction("set") { address: String, name: String, value: String, domain: String, promise: Promise ->
      val cookies = CookieManager.getInstance()
      cookies.setCookie(address, "$name=$value; domain=$domain; path=/") { isSet ->
        if (isSet) {
          cookies.flush()
          promise.resolve(null)
        } else {
          promise.reject("ERR_COOKIE_REFUSED", "The cookie $name was refused.", null)
        }
      }
    }.runOnQueue(Queues.MAIN)

    AsyncFunction("clearAll") { promise: Promise ->
      val cookies = CookieManager.getInstance()
      cookies.removeAllCookies {
        cookies.flush()
        promise.resolve(null)
      }
    }.runOnQueue(Queues.MAIN)
  }
}
