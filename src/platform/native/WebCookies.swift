// Internal, as in the generated files of the same target: Swift refuses a mix.
internal import ExpoModulesCore
import WebKit

/// The cookies that all web views of the app share.
class WebCookies: Module {
  func definition() -> ModuleDefinition {
    Name("WebCookies")

    AsyncFunction("getAll") { (address: String, promise: Promise) in
      let host = URL(string: address)?.host ?? ""
      WKWebsiteDataStore.default().httpCookieStore.getAllCookies { cookies in
        let ofHost = cookies.filter { cookie in
          let domain = cookie.domain.hasPrefix(".") ? String(cookie.domain.dropFirst()) : cookie.domain
          return host == domain || host.hasSuffix("." + domain)
        }
        promise.resolve(ofHost.map { "\($0.name)=\($0.value)" }.joined(separator: "; "))
      }
    }
    .runOnQueue(.main)

    AsyncFunction("set") { (address: String, name: String, value: String, domain: String, promise: Promise) in
      // With a dot in front the cookie reaches the domain's subdomains too; an IP address has none.
      let reach = domain.contains(where: \.isLetter) ? "." + domain : domain
      let properties: [HTTPCookiePropertyKey: Any] = [
        .name: name, .value: value, .domain: reach, .path: "/"
      ]
      guard let cookie = HTTPCookie(properties: properties) else {
        promise.reject("ERR_COOKIE_REFUSED", "The cookie \(name) was refused.")
        return
      }
      // Each new web view first copies the phone's other cookies over its own.
      HTTPCookieStorage.shared.setCookie(cookie)
      WKWebsiteDataStore.default().httpCookieStore.setCookie(cookie) {
        promise.resolve(nil)
      }
    }
    .runOnQueue(.main)

    AsyncFunction("clearAll") { (promise: Promise) in
      HTTPCookieStorage.shared.removeCookies(since: .distantPast)
      WKWebsiteDataStore.default().removeData(
        ofTypes: [WKWebsiteDataTypeCookies],
        modifiedSince: .distantPast
      ) {
        promise.resolve(nil)
      }
    }
    .runOnQueue(.main)
  }
}
