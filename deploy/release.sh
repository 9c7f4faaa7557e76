#!/bin/sh
# Puts a browser build where the gateway serves it, under the eyes of members who have the last one open:
# sh deploy/release.sh dist/web /srv/member-app
set -e
build=$1
site=$2
test -f "$build/index.html"
mkdir -p "$site"

# Pages that are open go on asking for the files of their release. Nobody has the one before that open any more.
if [ -e "$site/.released" ]; then
  find "$site" -type f ! -newer "$site/.released" -mtime +7 -delete
fi
touch "$site/.released"

# The new start page comes last, and whole: all that it names is there by then.
for part in "$build"/*; do
  [ "$part" = "$build/index.html" ] || cp -R "$part" "$site/"
done
cp "$build/index.html" "$site/index.new"
mv "$site/index.new" "$site/index.html"
