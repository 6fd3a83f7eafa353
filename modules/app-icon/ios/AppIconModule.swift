import ExpoModulesCore
import UIKit

public final class AppIconModule: Module {
  public func definition() -> ModuleDefinition {
    Name("CorvalineAppIcon")

    AsyncFunction("getName") { () -> String in
      UIApplication.shared.alternateIconName ?? "default"
    }.runOnQueue(.main)

    AsyncFunction("setName") { (name: String, promise: Promise) in
      UIApplication.shared.setAlternateIconName(name) { error in
        if let error {
          promise.reject(error)
        } else {
          promise.resolve()
        }
      }
    }.runOnQueue(.main)
  }
}
