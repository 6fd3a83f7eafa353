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
#if DEBUG
    return RCTBundleURLProvider.sharedSettings().jsBundleURL(forBundleRoot: ".expo/.virtual-metro-entry")
#else
    // The extension is in the app's folder "PlugIns" and uses the app's JavaScript.
    let app = Bundle.main.bundleURL.deletingLastPathComponent().deletingLastPathComponent()
    return Bundle(url: app)?.url(forResource: "main", withExtension: "jsbundle")
#endif
  }
}
