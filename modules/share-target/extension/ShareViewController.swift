internal import Expo
import React
import ReactAppDependencyProvider
import ShareTarget
import UIKit

/// What other apps open when they share something: the same program, which is told that it serves as share extension.
@objc(ShareViewController)
class ShareViewController: UIViewController {
  private let program = ShareProgram()
  private var factory: RCTReactNativeFactory?

  override func viewDidLoad() {
    super.viewDidLoad()
    ShareBridgeModule.host = self
    program.dependencyProvider = RCTAppDependencyProvider()
    let factory = ExpoReactNativeFactory(delegate: program)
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

class ShareProgram: ExpoReactNativeFactoryDelegate {
  override func sourceURL(for bridge: RCTBridge) -> URL? {
    bundleURL()
  }

  override func bundleURL() -> URL? {
#if DEBUG
    return RCTBundleURLProvider.sharedSettings().jsBundleURL(forBundleRoot: ".expo/.virtual-metro-entry")
#else
    // The extension lies in "PlugIns" inside the app, whose program it runs.
    let app = Bundle.main.bundleURL.deletingLastPathComponent().deletingLastPathComponent()
    return Bundle(url: app)?.url(forResource: "main", withExtension: "jsbundle")
#endif
  }
}
