package com.corvalinemobile.share

import android.content.ContentResolver
import android.content.Context
import android.content.Intent
import android.net.Uri
import android.provider.OpenableColumns
import android.util.Log
import android.webkit.MimeTypeMap
import androidx.core.content.IntentCompat
import java.io.File
import java.util.UUID
import java.util.concurrent.TimeUnit

/** Reads the texts and files that another app has shared. Files are copied, because access to the originals ends. */
internal object SharedItems {
  /** Without a path, the app tells the user that a file could not be read. */
  private val unreadable = mapOf("type" to "file", "value" to "")

  /** Such as ".pdf" or ".7z", but not the ends of "Offer v1.2" and "Dr. Meyer". */
  private val ending = Regex("""\.\d*[A-Za-z]\w*$""")

  private fun getFolder(context: Context) = File(context.cacheDir, "shared")

  /** Keeps those of the last day: a share that was left for another app, or for a second share, can still be sent. */
  fun forgetOldFiles(context: Context) {
    val end = System.currentTimeMillis() - TimeUnit.DAYS.toMillis(1)
    getFolder(context).listFiles().orEmpty().filter { it.lastModified() < end }.forEach { it.deleteRecursively() }
  }

  fun read(context: Context, intent: Intent): List<Map<String, String>> {
    val isSeveral = intent.action == Intent.ACTION_SEND_MULTIPLE
    // With several files, most apps share one text and not a list of texts.
    val texts: List<CharSequence> =
      (if (isSeveral) intent.getCharSequenceArrayListExtra(Intent.EXTRA_TEXT) else null)
        ?: listOfNotNull(intent.getCharSequenceExtra(Intent.EXTRA_TEXT))
    val files: List<Uri> =
      if (isSeveral) IntentCompat.getParcelableArrayListExtra(intent, Intent.EXTRA_STREAM, Uri::class.java).orEmpty()
      else listOfNotNull(IntentCompat.getParcelableExtra(intent, Intent.EXTRA_STREAM, Uri::class.java))
    return texts.map { mapOf("type" to "text", "value" to it.toString()) } +
      files.map { tryToCopy(context, it) ?: unreadable }
  }

  /**
   * Whether the file comes from another app. With a path or an address of this app, the other app could make it send
   * private files. Android ignores a user id before the "@", as in "0@com.example.files".
   */
  private fun isForeign(context: Context, address: Uri): Boolean {
    val provider = address.authority.orEmpty().substringAfterLast('@')
    return address.scheme == ContentResolver.SCHEME_CONTENT && !provider.startsWith(context.packageName)
  }

  /** Returns null if the file cannot be read, so that the other items still arrive. */
  private fun tryToCopy(context: Context, address: Uri): Map<String, String>? =
    runCatching { copy(context, address) }
      .onFailure { Log.w("SharedItems", "A shared file could not be read", it) }
      .getOrNull()

  private fun copy(context: Context, address: Uri): Map<String, String>? {
    if (!isForeign(context, address)) return null
    val resolver = context.contentResolver
    val type = resolver.getType(address) ?: "application/octet-stream"
    val folder = File(getFolder(context), UUID.randomUUID().toString())
    val file = File(folder, getName(resolver, address, type))
    folder.mkdirs()
    val source = resolver.openInputStream(address) ?: return null
    source.use { from -> file.outputStream().use { to -> from.copyTo(to) } }
    return mapOf("type" to type, "value" to file.path)
  }

  private fun getName(resolver: ContentResolver, address: Uri, type: String): String {
    val told = resolver.query(address, arrayOf(OpenableColumns.DISPLAY_NAME), null, null, null)?.use { row ->
      if (row.moveToFirst()) row.getString(0) else null
    }
    // The other app chooses the name, so remove any path that would lead out of the folder.
    val name = File(told.orEmpty()).name.trimStart('.').ifEmpty { "file" }
    val extension = MimeTypeMap.getSingleton().getExtensionFromMimeType(type)
    return if (ending in name || extension == null) name else "$name.$extension"
  }
}
