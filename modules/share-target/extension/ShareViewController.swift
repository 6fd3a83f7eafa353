internal import Expo
import React
import ReactAppDependencyProvider
import ShareTarget
import UIKit

/// Opens when another app shares something. Runs the main app's JavaScript, which adapts to `presentation`.
@objc(ShareViewController)
class ShareViewController: UIViewController {
  private let delegate = ShareDelegate()
  private var factory: RCTReactNativeFactory?

  override func viewDidLoad() {
    super.viewDidLoad()
    ShareBridgeModule.host = self
    delegate.dependencyProvider = RCTAppDependencyProvider()
    let factory = ExpoReactNativeFactory(delegate: delegate)
    self.factory = factory

    let content = factory.rootViewFactory.view(
      withModuleName: "CorvalineShare",
      initialProperties: ["presentation": "ShareExtension"]
    )
    content.frame = view.bounds
    content.autoresizingMask = [.flexibleWidth, .flexibleHeight]
    view.addSubview(content)
  }
}

class ShareDelegate: ExpoReactNativeFactoryDelegate {
  override func sourceURL(for bridge: RCTBridge) -> URL? {
    bundleURL()
  }

  override func bundleURL() -> URL? {
    // The extension is in the app's folder "PlugIns" and uses the app's JavaScript.
    let app = Bundle(url: Bundle.main.bundleURL.deletingLastPathComponent().deletingLastPathComponent())
#if DEBUG
    let server = RCTBundleURLProvider.sharedSettings()
    // In a build for a phone, the app contains the address of the computer that serves the JavaScript.
    if let file = app?.url(forResource: "ip", withExtension: "txt") {
      server.jsLocation = try? String(contentsOf: file, encoding: .utf8).trimmingCharacters(in: .whitespacesAndNewlines)
    }
    return server.jsBundleURL(forBundleRoot: ".expo/.virtual-metro-entry")
#else
    return app?.url(forResource: "main", withExtension: "jsbundle")
#endif
  }
}
