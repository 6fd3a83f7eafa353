import ExpoModulesCore
import UIKit

/// Connects the JavaScript with the share extension. In the main app there are no items, and the functions do nothing.
public final class ShareBridgeModule: Module {
  /// Set by the share extension's screen.
  public static weak var host: UIViewController?

  public func definition() -> ModuleDefinition {
    Name("CorvalineShareBridge")

    AsyncFunction("getItems") { () async -> [[String: String]] in
      await SharedItems.read(ShareBridgeModule.host?.extensionContext)
    }

    Function("openUrl") { (address: URL) in
      DispatchQueue.main.async { Self.open(address) }
    }

    Function("close") {
      DispatchQueue.main.async {
        ShareBridgeModule.host?.extensionContext?.completeRequest(returningItems: nil)
      }
    }
  }

  /// Extensions cannot use `UIApplication.shared`, but the application is at the end of the responder chain.
  private static func open(_ address: URL) {
    var responder: UIResponder? = host
    while let current = responder {
      if let application = current as? UIApplication {
        application.open(address, options: [:], completionHandler: nil)
        return
      }
      responder = current.next
    }
  }
}
