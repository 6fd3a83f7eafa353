import ExpoModulesCore
import UIKit

/// Shows a file with the system's preview, above all open cards and sheets. Other libraries start it from the app's
/// lowest screen, and iOS shows nothing then while another one is open above that.
public final class FilePreviewModule: Module {
  /// The system does not keep it while the preview is open.
  private var preview: FilePreview?

  public func definition() -> ModuleDefinition {
    Name("CorvalineFilePreview")

    AsyncFunction("open") { (path: String) in
      guard let host = self.appContext?.utilities?.currentViewController() else {
        throw Exception(name: "NoScreen", description: "There is no screen to show the file on")
      }
      let preview = FilePreview(URL(fileURLWithPath: path), above: host)
      self.preview = preview
      if !preview.open() {
        throw Exception(name: "UnknownType", description: "The phone cannot show files of this type")
      }
    }.runOnQueue(.main)
  }
}

private final class FilePreview: NSObject, UIDocumentInteractionControllerDelegate {
  private let controller: UIDocumentInteractionController
  private let host: UIViewController

  init(_ file: URL, above host: UIViewController) {
    controller = UIDocumentInteractionController(url: file)
    self.host = host
    super.init()
    controller.delegate = self
  }

  func open() -> Bool {
    controller.presentPreview(animated: true)
  }

  func documentInteractionControllerViewControllerForPreview(
    _ controller: UIDocumentInteractionController
  ) -> UIViewController {
    host
  }
}
